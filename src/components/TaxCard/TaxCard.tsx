import { useRef } from "react";
import { useIntl } from "react-intl";
import { LabeledAmount } from "@/components/LabeledAmount";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { type BottomSheetHandle, Card, type FormSubmitError } from "@/tessaline";
import { messages } from "./messages";
import { type TaxActions, TaxEditBottomSheet } from "./TaxEditBottomSheet";

interface TaxCardProps extends TaxActions {
	/** The rate's name and percentage. */
	totalTaxLabel?: string | null;
	totalTaxAmount?: number | null;
	/** False while the rate is loading. */
	isTaxKnown?: boolean;
	/** Returns the handler for a press, which can call the card's own action. */
	wrapOnPress?: (action: () => void) => () => void;
	canEdit?: boolean;
}

/** Keeps the dash in "Sales tax - 6%" from starting a line, where the rate would look negative. */
const keepDashWithName = (label?: string | null) => label?.replace(/ - (?=[^ ]*$)/, "\u00a0- ");

export function TaxCard({
	totalTaxLabel,
	totalTaxAmount,
	isTaxKnown = true,
	wrapOnPress,
	canEdit = true,
	...actions
}: TaxCardProps) {
	const { formatMessage } = useIntl();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const hasRate = isTaxKnown && Boolean(actions.taxRateId && totalTaxLabel);
	const title = formatMessage(messages.headerTitle);
	const { onTaxRateRemove, setError } = actions;
	const [removeTaxRate, isRemoving] = useOneAtATime(async (taxRateId: string) => {
		setError?.(undefined);
		try {
			await onTaxRateRemove(taxRateId);
		} catch (error) {
			setError?.(error as FormSubmitError);
		}
	});
	const editTax = hasRate ? () => sheetRef.current?.open() : actions.handleOnAddPress;
	const handlePress = () => {
		const action = wrapOnPress ? wrapOnPress(editTax) : editTax;
		action();
	};
	return (
		<Card testID="taxCard" accessibilityLabel={formatMessage(messages.taxCardA11YLabel)}>
			<LabeledAmount
				label={hasRate ? `${title} (${keepDashWithName(totalTaxLabel)})` : title}
				amount={totalTaxAmount ?? 0}
				isAmountKnown={isTaxKnown}
				onPress={canEdit && !isRemoving ? handlePress : undefined}
			/>
			{canEdit ? (
				<TaxEditBottomSheet
					{...actions}
					onTaxRateRemove={removeTaxRate}
					bottomSheetRef={sheetRef}
				/>
			) : null}
		</Card>
	);
}
