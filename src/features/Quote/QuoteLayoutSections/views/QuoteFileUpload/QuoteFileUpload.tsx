import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { FilesSectionType, filesHasContent } from "../../sectionContent";
import { FilesEdit } from "./FilesEdit";
import { messages } from "./messages";

const titles = {
	[FilesSectionType.Images]: {
		addTitle: messages.addImagesTitle,
		editTitle: messages.editImagesTitle,
	},
	[FilesSectionType.Attachments]: {
		addTitle: messages.addAttachmentsTitle,
		editTitle: messages.editAttachmentsTitle,
	},
};

/** Edits the images or files attached to a quote. */
export function QuoteFileUpload() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteFileUpload");
	const { addTitle, editTitle } = titles[params.type];
	useModalTitle(formatMessage(filesHasContent(params.content) ? editTitle : addTitle));
	return <FilesEdit {...params} />;
}
