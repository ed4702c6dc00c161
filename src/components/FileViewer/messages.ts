import type { MessageDescriptor } from "react-intl";

const id = "components.FileViewer";

export const messages = {
	title: { id: `${id}.title`, defaultMessage: "Preview" },
	close: { id: `${id}.close`, defaultMessage: "Close" },
	unreadable: { id: `${id}.unreadable`, defaultMessage: "This file can't be shown here." },
} satisfies Record<string, MessageDescriptor>;
