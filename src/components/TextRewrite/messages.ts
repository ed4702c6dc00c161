import type { MessageDescriptor } from "react-intl";

const id = "components.TextRewrite";

export const messages = {
	cheerful: { id: `${id}.cheerful`, defaultMessage: "Cheerful" },
	casual: { id: `${id}.casual`, defaultMessage: "Casual" },
	professional: { id: `${id}.professional`, defaultMessage: "Professional" },
	shorter: { id: `${id}.shorter`, defaultMessage: "Shorter" },
	rewriteButtonLabel: { id: `${id}.rewriteButtonLabel`, defaultMessage: "Rewrite" },
	undo: { id: `${id}.undo`, defaultMessage: "Undo" },
	genericError: {
		id: `${id}.genericError`,
		defaultMessage: "Something went wrong with rewriting this message. Please try again later.",
	},
	messageTooLongError: {
		id: `${id}.messageTooLongError`,
		defaultMessage: "Message is too long to be rewritten. Please try again with a shorter message.",
	},
} satisfies Record<string, MessageDescriptor>;
