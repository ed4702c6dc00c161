import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { usePermissionRedirect } from "../../hooks/usePermissionRedirect";
import { ActivateNewCard } from "./ActivateNewCard";
import { messages } from "./messages";

/** Opened by a link or a push notification. Any card holder may activate a card. */
export function ActivateNewCardLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.modalTitle));
	const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: false });
	return isBlocked ? null : <ActivateNewCard />;
}
