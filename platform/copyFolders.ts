/** Where the pickers and the photo editor keep their copies, within the folder of passing files. */
export const copyFolders = ['ImagePicker', 'ImageManipulator', 'DocumentPicker'];
