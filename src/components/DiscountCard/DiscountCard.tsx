import { useIntl } from "react-intl";
import { LabeledAmount } from "@/components/LabeledAmount";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { Card } from "@/tessaline";
import { calculateWorkObjectSecondaryAmount } from "@/utils/workObjectAmounts";
import { messages } from "./messages";

export interface Discount {
	/** The discount as an amount of money, like the totals. */
	discountAmount?: number | null;
	discountOptions: { discountRate: number; discountType: CostModifierTypeEnum };
}

interface DiscountCardProps {
	discount?: Discount;
	subtotal?: number | null;
	handleOnEditPress?: () => void;
	canEdit?: boolean;
}

/** The discount in percent, if it can be calculated. */
function getPercentage({ discountAmount, discountOptions }: Discount, subtotal: number) {
	const { discountRate, discountType } = discountOptions;
	if (!discountRate) return undefined;
	if (discountType === CostModifierTypeEnum.PERCENT) return discountRate;
	if (subtotal <= 0) return undefined;
	return calculateWorkObjectSecondaryAmount(discountType, subtotal, discountAmount ?? 0);
}

export function DiscountCard({
	discount,
	subtotal,
	handleOnEditPress,
	canEdit = true,
}: DiscountCardProps) {
	const { formatMessage } = useIntl();
	const percentage = discount && getPercentage(discount, subtotal ?? 0);
	const title = formatMessage(messages.headerTitle);
	return (
		<Card testID="discountCard" accessibilityLabel={formatMessage(messages.discountCardA11YLabel)}>
			<LabeledAmount
				label={percentage === undefined ? title : `${title} (${percentage.toFixed(2)}%)`}
				// Subtracted from 0, since a negated 0 would be shown as -0.
				amount={0 - (discount?.discountAmount ?? 0)}
				onPress={canEdit ? handleOnEditPress : undefined}
			/>
		</Card>
	);
}
