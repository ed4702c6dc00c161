import { LimitedItemsList } from "@/components/LimitedItemsList";
import type { PaymentMethodOption } from "../../types";
import { MethodRow } from "./MethodRow";

export const isSameOption = (
	{ paymentMethod, uuid }: PaymentMethodOption,
	selectedOption: PaymentMethodOption | undefined,
): boolean => selectedOption?.paymentMethod === paymentMethod && selectedOption.uuid === uuid;

interface MethodListProps {
	options: readonly PaymentMethodOption[];
	selectedOption?: PaymentMethodOption;
	onSelect: (option: PaymentMethodOption) => void;
}

/** Payment methods to choose from. The chosen one shows a spinner until its screen opens. */
export const MethodList = ({ options, selectedOption, onSelect }: MethodListProps) => (
	<LimitedItemsList
		items={options}
		maxItems={Number.POSITIVE_INFINITY}
		keyExtractor={({ uuid, paymentMethod }) => uuid ?? paymentMethod}
		renderItem={(option, index) => (
			<MethodRow
				option={option}
				onSelect={onSelect}
				isWaiting={isSameOption(option, selectedOption)}
				isLast={index === options.length - 1}
			/>
		)}
	/>
);
