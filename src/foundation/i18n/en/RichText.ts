export const RichText = {
  bold: 'Bold',
  italic: 'Italic',
  underline: 'Underline',
  bulletList: 'Bulleted list',
  numberedList: 'Numbered list',
  addPicture: 'Add a picture',
  picture: 'Picture',
  httpsOnly: 'The address must begin with https://',
};
