import type { MessageDescriptor } from "react-intl";

const id = "hooks.useSaveOnce";

export const messages = {
	savedBefore: {
		id: `${id}.savedBefore`,
		defaultMessage: "What you had entered before was saved",
	},
	isAnother: { id: `${id}.isAnother`, defaultMessage: "Is this another one?" },
	sameOne: { id: `${id}.sameOne`, defaultMessage: "No, the Same" },
	anotherOne: { id: `${id}.anotherOne`, defaultMessage: "Another One" },
} satisfies Record<string, MessageDescriptor>;
