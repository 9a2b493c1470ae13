using HandPlayer;

if (args is ["--gallery", var folder]) Gallery.Save(folder);
return 0;
