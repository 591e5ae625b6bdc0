export const mapStyle = { width: '100%', height: 194 } as const;
