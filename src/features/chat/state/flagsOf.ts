/** Chat slices name their flags after the operation: `isLoadingExtendChat`, `extendChatSuccess`, `extendChatError`. */
export function flagsOf<const Name extends string, const Field extends string>(name: Name, field: Field) {
  // For the name `extendChat` and the field `data`, the suffix is `ExtendChat` and the fields are
  // `{ successExtendChat: 'extendChatSuccess', dataError: 'extendChatError' }`.
  const suffix = (name.charAt(0).toUpperCase() + name.slice(1)) as Capitalize<Name>;
  const fields = { [`success${suffix}`]: `${name}Success`, [`${field}Error`]: `${name}Error` } as {
    [Flag in `success${Capitalize<Name>}` | `${Field}Error`]: Flag extends `${Field}Error`
      ? `${Name}Error`
      : `${Name}Success`;
  };
  return { field, suffix, fields, fetchFirstTime: false } as const;
}
