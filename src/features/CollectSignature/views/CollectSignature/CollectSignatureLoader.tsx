import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { CollectSignature } from "./CollectSignature";
import { messages } from "./messages";

export function CollectSignatureLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const params = useParams("CollectSignature");

	const title = formatMessage(messages.collectSignature);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);

	return <CollectSignature {...params} />;
}
