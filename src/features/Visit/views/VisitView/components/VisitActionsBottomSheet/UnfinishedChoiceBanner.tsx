import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner, type BottomSheetHandle, buildThemedStyles } from "@/tessaline";
import type { UnfinishedChoice } from "../../../../hooks";
import { choiceEffects } from "../../../../utils/completionChoices";
import { messages } from "./messages";
import { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";

interface UnfinishedChoiceBannerProps {
	unfinishedChoice: UnfinishedChoice;
	onChoose: (choice: Choice) => void;
}

/**
 * Tells that the invoice of a completed visit is being made, or that its job wasn't closed or billed as chosen. Then it
 * offers the choice again.
 */
export function UnfinishedChoiceBanner({
	unfinishedChoice,
	onChoose,
}: UnfinishedChoiceBannerProps) {
	const { choice, hasOpenVisits, isInProgress } = unfinishedChoice;
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const isOnline = useIsDeviceOnline();
	const { closesJob, makesInvoice } = choiceEffects[choice];
	const reason = hasOpenVisits ? messages.leftWithOpenVisits : messages.leftTitle;
	const reasonText = formatMessage(reason, { choice: formatMessage(messages[choice]) });

	if (isInProgress) {
		if (!makesInvoice || hasOpenVisits) return null;
		return (
			<View style={styles.edgeToEdge}>
				<Banner
					type="notice"
					text={isOnline ? formatMessage(messages.invoiceFollows) : reasonText}
				/>
			</View>
		);
	}
	const choiceToDoNothing = closesJob ? Choice.LEAVE_JOB_OPEN : Choice.INVOICE_LATER;
	return (
		<View style={styles.edgeToEdge}>
			<Banner
				type="warning"
				text={reasonText}
				action={{ label: formatMessage(messages.goOn), onPress: () => sheetRef.current?.open() }}
			/>
			<VisitActionsBottomSheet
				bottomSheetRef={sheetRef}
				heading={formatMessage(messages.leftHeading)}
				visitActions={[choice, choiceToDoNothing]}
				onChoose={onChoose}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	edgeToEdge: { marginHorizontal: -tokens["space-base"], marginTop: tokens["space-small"] },
}));
