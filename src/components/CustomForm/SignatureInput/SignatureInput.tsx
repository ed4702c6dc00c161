import { CommonActions, useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { SignaturePad } from "@/components/SignaturePad";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import type { SignatureInputParams, SignatureResult } from "./params";

/** Lets a person sign, and returns the drawing to the form that asked for it. */
export function SignatureInput() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	const { returnTo, fieldId } = (useRoute().params ?? {}) as Partial<SignatureInputParams>;
	if (!returnTo || !fieldId)
		throw new Error("SignatureInput component expects CustomFormSignatureRouteParams");

	const title = formatMessage(messages.collectSignature);
	const overrides = useMemo(
		// A swipe would close the screen during the drawing.
		() => ({ headerShown: true, gestureEnabled: false, title }),
		[title],
	);
	const headerOptions = useBuildHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);

	const returnSignature = (signatureResult?: string) => {
		const result: SignatureResult = { signatureResult, fieldId };
		navigation.dispatch({ ...CommonActions.setParams(result), source: returnTo });
		navigation.goBack();
	};
	return (
		<View style={[styles.screen, { marginBottom: bottom }]}>
			<SignaturePad isRequired isLoading={false} onConfirm={returnSignature} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, padding: tokens["space-base"], backgroundColor: tokens["color-surface"] },
}));
