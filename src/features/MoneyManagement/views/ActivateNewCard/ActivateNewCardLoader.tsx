import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { usePermissionRedirect } from "../../hooks/usePermissionRedirect";
import { ActivateNewCard } from "./ActivateNewCard";
import { messages } from "./messages";

/** Opened by a link or a push notification. Any card holder may activate a card. */
export function ActivateNewCardLoader() {
	useModalTitle(useIntl().formatMessage(messages.modalTitle));
	return usePermissionRedirect({ allowOnlyAccountOwner: false }) ? null : <ActivateNewCard />;
}
