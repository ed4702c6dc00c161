import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner, type BottomSheetHandle, buildThemedStyles } from "@/tessaline";
import { choiceEffects } from "../../../../utils/completionChoices";
import type { StoredChoice } from "../../../../utils/unfinishedChoices";
import { messages } from "./messages";
import { VisitActionsBottomSheet } from "./VisitActionsBottomSheet";

interface ChoiceLeftProps {
	left: StoredChoice & { isUnderWay: boolean };
	onChoose: (choice: Choice) => void;
}

/**
 * Tells that the invoice of a completed visit is being made, or that its job wasn't closed or billed as chosen. Then it
 * offers the choice again.
 */
export function UnfinishedChoice({ left, onChoose }: ChoiceLeftProps) {
	const { choice, hasOpenVisits, isUnderWay } = left;
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const sheet = useRef<BottomSheetHandle>(null);
	const isOnline = useIsDeviceOnline();
	const other = choiceEffects[choice].closesJob ? Choice.LEAVE_JOB_OPEN : Choice.INVOICE_LATER;
	const reason = hasOpenVisits ? messages.leftWithOpenVisits : messages.leftTitle;
	const whatIsLeft = formatMessage(reason, { choice: formatMessage(messages[choice]) });
	if (isUnderWay)
		return choiceEffects[choice].makesInvoice && !hasOpenVisits ? (
			<View style={styles.edgeToEdge}>
				<Banner
					type="notice"
					text={isOnline ? formatMessage(messages.invoiceFollows) : whatIsLeft}
				/>
			</View>
		) : null;
	return (
		<View style={styles.edgeToEdge}>
			<Banner
				type="warning"
				text={whatIsLeft}
				action={{ label: formatMessage(messages.goOn), onPress: () => sheet.current?.open() }}
			/>
			<VisitActionsBottomSheet
				bottomSheetRef={sheet}
				heading={formatMessage(messages.leftHeading)}
				visitActions={[choice, other]}
				onChoose={onChoose}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	edgeToEdge: { marginHorizontal: -tokens["space-base"], marginTop: tokens["space-small"] },
}));
