import { useModalTitle } from "@/components/NavigationHeader";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { MoneyWebView } from "../../components/MoneyWebView";

/** Terms and help in a modal. */
export function MoneyWebViewModal() {
	const { url, pageTitle: title = "" }: Partial<ParamsOf<"MoneyManagementWebview">> =
		useParams("MoneyManagementWebview");
	useModalTitle(title);
	return <MoneyWebView url={url} />;
}
