import type { MessageDescriptor } from "react-intl";

const id = "features.Task.components.TitleAndDescription" as const;

export const messages = {
	title: { id: `${id}.title`, defaultMessage: "Title" },
	titleValidation: { id: `${id}.titleValidation`, defaultMessage: "Title is required" },
	description: { id: `${id}.description`, defaultMessage: "Description" },
} satisfies Record<string, MessageDescriptor>;
