import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { usePermissionRedirect } from "../../hooks/usePermissionRedirect";
import { ActivateNewCard } from "./ActivateNewCard";
import { messages } from "./messages";

/** Opened by a link or a push; whoever holds a card may activate it. */
export function ActivateNewCardLoader() {
	const title = useIntl().formatMessage(messages.modalTitle);
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return usePermissionRedirect({ allowOnlyAccountOwner: false }) ? null : <ActivateNewCard />;
}
