import { useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ParamsOf } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { MoneyWebView } from "../../components/MoneyWebView";
import { usePermissionRedirect } from "../../hooks/usePermissionRedirect";
import { useMarkerLinks } from "./useMarkerLinks";

/** The card processor asks the owner who he is, on pages of its own that fill the screen. */
export function MoneyStripeHostedOnboardingLoader() {
	const navigation = useNavigation();
	const params = (useRoute().params ?? {}) as Partial<
		ParamsOf<"MoneyManagementStripeHostedWebview">
	>;
	const styles = useStyles();
	const { top, bottom } = useSafeAreaInsets();
	const isBlocked = usePermissionRedirect({ allowOnlyAccountOwner: true });
	const { mayOpen, hasFailed } = useMarkerLinks(params);
	useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
	if (isBlocked) return null;
	return (
		<View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
			<MoneyWebView
				key={params.url}
				url={params.url}
				mayOpen={mayOpen}
				hasFailed={hasFailed}
				accessibilityLabel="Sign Up"
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-blue"] },
}));
