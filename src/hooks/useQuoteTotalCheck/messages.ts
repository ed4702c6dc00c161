import type { MessageDescriptor } from "react-intl";

const id = "hooks.useReadTotal" as const;

export const messages = {
	title: { id: `${id}.title`, defaultMessage: "The total has changed" },
	description: {
		id: `${id}.description`,
		defaultMessage: "It was {before} and is {now} now.",
	},
	goOn: { id: `${id}.goOn`, defaultMessage: "Go on with {now}" },
} satisfies Record<string, MessageDescriptor>;
