export const photoForm = async (field: string, uri: string, name: string): Promise<FormData> => {
  const form = new FormData();
  form.append(field, await (await fetch(uri)).blob(), name);
  return form;
};
