/** The bundler turns an imported file into a handle that the image and font loaders understand. */
declare module '*.svg' {
  const asset: number;
  export default asset;
}
declare module '*.ttf' {
  const address: string;
  export default address;
}
