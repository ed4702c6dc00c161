import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { navigateBack, type ParamsOf, useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { UserCreate } from "./UserCreate";

export function UserCreateLoader() {
	const { formatMessage } = useIntl();
	const params: Partial<ParamsOf<"UserCreate">> = useParams("UserCreate");
	useModalTitle(formatMessage(messages.UserCreate));
	return (
		<UserCreate
			onSubmitSuccess={(userId) => {
				navigateBack();
				if (userId) params.onSubmitSuccess?.(userId);
			}}
		/>
	);
}
