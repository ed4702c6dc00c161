import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { ErrorMessageWrapper } from "@/tessaline";
import { messages } from "./messages";

/** Says under an answer that it can't be left empty, and lets the form lead there. */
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
