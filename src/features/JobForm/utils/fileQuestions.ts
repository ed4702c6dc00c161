/** A question whose answer is photos or a drawing. Its field's name begins with its type. */
export const isFileQuestion = (name: string): boolean =>
	name.startsWith("attachments:") || name.startsWith("signature:");
