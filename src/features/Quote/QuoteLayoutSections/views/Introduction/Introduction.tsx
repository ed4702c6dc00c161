import { useIntl } from "react-intl";
import { introductionHasContent } from "../../sectionContent";
import { useSectionScreen } from "../../useSectionScreen";
import { IntroductionEdit } from "./IntroductionEdit";
import { messages } from "./messages";

export function Introduction() {
	const { formatMessage } = useIntl();
	const params = useSectionScreen<"QuoteIntroduction">((content) =>
		formatMessage(
			introductionHasContent(content) ? messages.editIntroduction : messages.addIntroduction,
		),
	);
	return <IntroductionEdit {...params} />;
}
