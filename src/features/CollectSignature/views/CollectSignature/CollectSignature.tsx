import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ErrorBanner } from "@/components/LoadAndError";
import { SignaturePad } from "@/components/SignaturePad";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { navigateBack, open, type ParamsOf } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { buildThemedStyles, showToast, tokens } from "@/tessaline";
import { useCollectSignature } from "../../hooks/useCollectSignature";
import { messages } from "./messages";

/** A client signs a job, a quote or an invoice. */
export function CollectSignature({
	signatureObject,
	objectId,
	objectNumber,
	cost,
	isRequired,
	onSuccess,
	successNavigationRoute,
	onSkip,
	skipNavigationRoute,
	toastPosition,
}: ParamsOf<"CollectSignature">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { bottom } = useSafeAreaInsets();
	const formatCurrency = useCurrencyFormat();
	const [newCost, setNewCost] = useState<number>();
	const shownCost = newCost ?? cost;
	const { saveSignature, error } = useCollectSignature({
		signatureObject,
		objectId,
		cost: shownCost,
		onOtherCost(now) {
			setNewCost(now);
			alerts.alert(
				formatMessage(messages.otherCost),
				formatMessage(messages.otherCostDescription, {
					before: formatCurrency(shownCost ?? 0),
					now: formatCurrency(now),
				}),
			);
		},
	});
	const [sign, isSigning] = useOneAtATime(saveSignature);
	// Prevents leaving, since the client may have to sign again.
	const release = useConfirmBeforeBack({ alwaysPreventBack: isSigning, shouldShowAlert: false });
	// The screen is still visible for a moment while it closes.
	const [isSaved, setIsSaved] = useState(false);

	const skip = async () => {
		// Awaited, so that signing and skipping stay blocked meanwhile.
		if (onSkip) await onSkip();
		else if (skipNavigationRoute) open(skipNavigationRoute);
		else navigateBack();
	};
	const [confirm, isSaving] = useOneAtATime(async (signature?: string) => {
		if (isSaved) return;
		if (!signature) return skip();
		try {
			await sign(signature);
		} catch {
			return; // The error is shown. Unless the amount has changed, the drawing stays.
		}
		setIsSaved(true);
		release.current();
		showToast({
			message: formatMessage(messages.signatureSaved),
			bottomTabsVisible: true,
			position: toastPosition,
		});
		if (onSuccess) onSuccess();
		else if (successNavigationRoute) open(successNavigationRoute);
	});

	return (
		<View style={[styles.screen, { paddingBottom: tokens["space-base"] + bottom }]}>
			<SignaturePad
				onConfirm={confirm}
				isRequired={isRequired}
				isLoading={isSaving || isSaved}
				objectInfo={{ objectId, signatureObject, cost: shownCost, objectNumber }}
			/>
			{/* Covers the pad: shrinking it would cut off the signature. */}
			<View style={styles.banner}>
				<ErrorBanner error={error} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((theme) => ({
	screen: {
		flex: 1,
		padding: theme["space-base"],
		backgroundColor: theme["color-surface"],
	},
	banner: { position: "absolute", top: 0, left: 0, right: 0 },
}));
