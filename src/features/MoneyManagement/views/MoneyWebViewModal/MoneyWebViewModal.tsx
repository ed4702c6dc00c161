import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";
import { useParams } from "@/navigation/routes";
import { MoneyWebView } from "../../components/MoneyWebView";

/** Terms and help on a sheet of their own. */
export function MoneyWebViewModal() {
	const navigation = useNavigation();
	const { url, pageTitle: title = "" }: Partial<ParamsOf<"MoneyManagementWebview">> =
		useParams("MoneyManagementWebview");
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return <MoneyWebView url={url} />;
}
