export interface TextGroup {
  [key: string]: TextGroup | string | undefined;
}
