import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack, type RouteParams } from "@/navigation/routes";
import { messages } from "./messages";
import { UserCreate } from "./UserCreate";

export function UserCreateLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { params } = useRoute<RouteProp<{ UserCreate: RouteParams["UserCreate"] }>>();
	const title = formatMessage(messages.UserCreate);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return (
		<UserCreate
			onSubmitSuccess={(userId) => {
				navigateBack();
				if (userId) params?.onSubmitSuccess(userId);
			}}
		/>
	);
}
