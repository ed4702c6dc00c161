import { useIntl } from "react-intl";
import { View } from "react-native";
import { Option, Select, Text } from "@/tessaline";
import { messages } from "./messages";

interface AccountingCodeSelectProps {
	/** Absent until loaded: an expense doesn't need one. */
	codes?: readonly { id: string; code: string }[];
}

export function AccountingCodeSelect({ codes }: AccountingCodeSelectProps) {
	const { formatMessage } = useIntl();
	return (
		<View>
			<Select
				name="accountingCodeId"
				label={formatMessage(messages.accountingCode)}
				accessibilityLabel={formatMessage(messages.accountingCodeA11yLabel)}
				placeholder={formatMessage(messages.noAccountingCode)}
				disabled={!codes?.length}
			>
				{codes?.map(({ id, code }) => (
					<Option key={id} value={id}>
						{code}
					</Option>
				))}
			</Select>
			{codes?.length === 0 ? (
				<Text level="textSupporting" variation="subdued">
					{formatMessage(messages.emptyAccountingCodes)}
				</Text>
			) : null}
		</View>
	);
}
