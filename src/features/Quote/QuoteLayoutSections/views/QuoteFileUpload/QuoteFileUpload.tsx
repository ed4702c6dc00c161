import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { FilesSectionType, filesHasContent } from "../../sectionContent";
import { FilesEdit } from "./FilesEdit";
import { messages } from "./messages";

const titles = {
	[FilesSectionType.Images]: { add: messages.addImagesTitle, edit: messages.editImagesTitle },
	[FilesSectionType.Attachments]: {
		add: messages.addAttachmentsTitle,
		edit: messages.editAttachmentsTitle,
	},
};

/** Edits the images or files attached to a quote. */
export function QuoteFileUpload() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteFileUpload");
	const { add, edit } = titles[params.type];
	useModalTitle(formatMessage(filesHasContent(params.content) ? edit : add));
	return <FilesEdit {...params} />;
}
