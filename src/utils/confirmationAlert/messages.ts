/*
 * Button texts of the usual confirmation; the ids must match the keys of the translations.
 */
import type { MessageDescriptor } from "react-intl";

export const messages = {
	editConfirmButton: { id: "features.Quote.utils.editConfirmButton", defaultMessage: "Confirm" },
	editCancelButton: { id: "features.Quote.utils.editCancelButton", defaultMessage: "Cancel" },
} satisfies Record<string, MessageDescriptor>;
