import { type RouteProp, useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { navigateBack, type RouteParams } from "@/navigation/routes";
import { messages } from "./messages";
import { UserCreate } from "./UserCreate";

export function UserCreateLoader() {
	const { formatMessage } = useIntl();
	const { params } = useRoute<RouteProp<{ UserCreate: RouteParams["UserCreate"] }>>();
	useModalTitle(formatMessage(messages.UserCreate));
	return (
		<UserCreate
			onSubmitSuccess={(userId) => {
				navigateBack();
				if (userId) params?.onSubmitSuccess(userId);
			}}
		/>
	);
}
