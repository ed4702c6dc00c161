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
	const currentCost = newCost ?? cost;
	const { saveSignature, error } = useCollectSignature({
		signatureObject,
		objectId,
		cost: currentCost,
		onOtherCost(changedCost) {
			setNewCost(changedCost);
			alerts.alert(
				formatMessage(messages.otherCost),
				formatMessage(messages.otherCostDescription, {
					before: formatCurrency(currentCost ?? 0),
					now: formatCurrency(changedCost),
				}),
			);
		},
	});
	const [save, isSavingSignature] = useOneAtATime(saveSignature);
	// The client may have to sign again, and so can't leave before the signature is saved.
	const allowLeavingRef = useConfirmBeforeBack({
		alwaysPreventBack: isSavingSignature,
		shouldShowAlert: false,
	});
	// The screen is still visible for a moment while it closes.
	const [isSaved, setIsSaved] = useState(false);

	const skip = async () => {
		// Awaited, so that signing and skipping stay blocked meanwhile.
		if (onSkip) await onSkip();
		else if (skipNavigationRoute) open(skipNavigationRoute);
		else navigateBack();
	};
	const [onConfirm, isConfirming] = useOneAtATime(async (signature?: string) => {
		if (isSaved) return;
		if (!signature) return skip();
		try {
			await save(signature);
		} catch {
			return; // The error is shown. Unless the amount has changed, the drawing stays.
		}
		setIsSaved(true);
		allowLeavingRef.current();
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
				onConfirm={onConfirm}
				isRequired={isRequired}
				isLoading={isConfirming || isSaved}
				objectInfo={{ objectId, signatureObject, cost: currentCost, objectNumber }}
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
