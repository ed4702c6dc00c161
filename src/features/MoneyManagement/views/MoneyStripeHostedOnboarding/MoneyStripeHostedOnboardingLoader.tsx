import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCameraPermissionForWebPage } from "@/hooks/useCameraPermissionForWebPage";
import { usePrivateScreen } from "@/hooks/usePrivateScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { MoneyWebView } from "../../components/MoneyWebView";
import { usePermissionRedirect } from "../../hooks/usePermissionRedirect";
import { messages } from "../SignUpEntry/messages";
import { useOnboardingLinks } from "./useOnboardingLinks";

/** The card processor's own full-screen pages, on which the owner proves their identity. */
export function MoneyStripeHostedOnboardingLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const params: Partial<ParamsOf<"MoneyManagementStripeHostedWebview">> = useParams(
		"MoneyManagementStripeHostedWebview",
	);
	const styles = useStyles();
	const { top, bottom } = useSafeAreaInsets();
	usePrivateScreen();
	useCameraPermissionForWebPage();
	const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: true });
	const { mayOpen, hasFailed } = useOnboardingLinks(params);
	const [isBroken, setIsBroken] = useState(false);
	// The processor's pages have their own buttons to leave; an error needs the header.
	const hasHeader = isBroken || hasFailed;
	const title = formatMessage(messages.pageTitle);
	useLayoutEffect(
		() => navigation.setOptions({ headerShown: hasHeader, title }),
		[navigation, hasHeader, title],
	);
	if (isBlocked) return null;
	return (
		<View
			style={[
				styles.screen,
				hasHeader ? undefined : styles.behindPages,
				{ paddingTop: hasHeader ? 0 : top, paddingBottom: bottom },
			]}
		>
			<MoneyWebView
				key={params.url}
				url={params.url}
				mayOpen={mayOpen}
				hasFailed={hasFailed}
				onBroken={setIsBroken}
				// Not translated.
				accessibilityLabel="Sign Up"
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	behindPages: { backgroundColor: tokens["color-blue"] },
}));
