import type { MessageDescriptor } from "react-intl";

const id = "features.Quote.views.RequestedChangesEdit" as const;

export const messages = {
	headerTitle: { id: `${id}.headerTitle`, defaultMessage: "Requested changes" },
	received: { id: `${id}.received`, defaultMessage: "Received {date}" },
} satisfies Record<string, MessageDescriptor>;
