import { useIntl } from "react-intl";
import { useUserContext } from "@/providers/User";
import { Option, Select } from "@/tessaline";
import { messages } from "./messages";

interface ReimbursableSelectProps {
	users: readonly { id: string; name: { full: string } }[];
}

/** Who gets the money back. The signed-in user comes first. */
export function ReimbursableSelect({ users }: ReimbursableSelectProps) {
	const { formatMessage } = useIntl();
	const { id = "", name } = useUserContext().user;
	return (
		<Select
			name="reimbursableToId"
			label={formatMessage(messages.reimburseTo)}
			accessibilityLabel={formatMessage(messages.reimburseToA11yLabel)}
			placeholder={formatMessage(messages.notReimbursable)}
		>
			<Option value={id}>{name}</Option>
			{users
				.filter((user) => user.id !== id)
				.map((user) => (
					<Option key={user.id} value={user.id}>
						{user.name.full}
					</Option>
				))}
		</Select>
	);
}
