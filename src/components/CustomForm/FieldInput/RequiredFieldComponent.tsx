import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { ErrorMessageWrapper } from "@/tessaline";
import { messages } from "./messages";

/** Shows an error below a required answer that is missing, and lets the form scroll there. */
export function RequiredFieldComponent({
	isMissing,
	children,
}: {
	isMissing: boolean;
	children: ReactNode;
}) {
	const { formatMessage } = useIntl();
	const message = isMissing ? formatMessage(messages.requiredFieldPlaceholder) : undefined;
	return <ErrorMessageWrapper message={message}>{children}</ErrorMessageWrapper>;
}
