import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { Content, Text } from "@/tessaline";
import { messages } from "./messages";

const manageAccountTermsConditions = "mm terms and conditions";

/** The terms that the app brings along. */
export function ManageAccountTermsConditions() {
	const navigation = useNavigation();
	const title = useIntl().formatMessage(messages.termsAndConditions);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return (
		<ScrollView>
			<Content>
				<Text>{manageAccountTermsConditions}</Text>
			</Content>
		</ScrollView>
	);
}
