import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { introductionHasContent } from "../../sectionContent";
import { IntroductionEdit } from "./IntroductionEdit";
import { messages } from "./messages";

export function Introduction() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteIntroduction");
	const hasContent = introductionHasContent(params.content);
	useModalTitle(formatMessage(hasContent ? messages.editIntroduction : messages.addIntroduction));
	return <IntroductionEdit {...params} />;
}
