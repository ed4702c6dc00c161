/** The service expects these fields of an image, but fills them in itself. */
export const emptyFileOwner = { fileableType: "", fileableId: "" };
