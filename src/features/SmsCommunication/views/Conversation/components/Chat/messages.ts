import type { MessageDescriptor } from "react-intl";

const chat = "features.SmsCommunication.views.Conversation.components.Chat.";
const bubble = `${chat}components.ChatBubble.`;
const attachments = `${chat}components.AttachmentsInput.`;
const receptionist = `${chat}components.AiReceptionistToggle.`;

export const messages = {
	chatPlaceholder: { id: `${chat}chatPlaceholder`, defaultMessage: "Type a message..." },
	chatLabel: { id: `${chat}chatLabel`, defaultMessage: "Conversation Chat View" },
	maxFilesError: {
		id: `${chat}maxFilesError`,
		defaultMessage: "The maximum number of images has been reached",
	},
	attachImages: { id: `${chat}attachImages`, defaultMessage: "Add images" },
	sendMessage: {
		id: `${chat}components.ChatSendButton.sendMessage`,
		defaultMessage: "Send a message button",
	},
	sendMessageDisabled: {
		id: `${chat}components.ChatSendButton.sendMessageDisabled`,
		defaultMessage: "Disabled Send a message button",
	},
	loadingEarlier: {
		id: `${chat}components.MessagesActivityIndicator.loadingEarlier`,
		defaultMessage: "Loading earlier messages",
	},
	scrollToBottom: {
		id: `${chat}components.ScrollToBottom.scrollToBottom`,
		defaultMessage: "Go to most recent message: button",
	},
	GoToWorkObjectButtonLabel: {
		id: `${bubble}GoToWorkObjectButtonLabel`,
		defaultMessage: "Go to {workObject}",
	},
	GoToWorkObjectButtonAccessLabel: {
		id: `${bubble}GoToWorkObjectButtonAccessLabel`,
		defaultMessage: "Tap to go to the linked {workObject}",
	},
	failedMessageFooter: {
		id: `${bubble}failedMessageFooter`,
		defaultMessage: "Failed to deliver",
	},
	unclearMessageFooter: {
		id: `${bubble}unclearMessageFooter`,
		defaultMessage: "May have been sent",
	},
	video: { id: `${chat}components.Videos.video`, defaultMessage: "video" },
	image: { id: `${chat}components.Images.image`, defaultMessage: "image-{number}" },
	cancelFileUpload: {
		id: `${attachments}cancelFileUpload`,
		defaultMessage: "Stop file upload?",
	},
	cancelFileUploadDetail: {
		id: `${attachments}cancelFileUploadDetail`,
		defaultMessage: "This will remove the uploading file",
	},
	cancelFileUploadCancel: {
		id: `${attachments}cancelFileUploadCancel`,
		defaultMessage: "Cancel",
	},
	cancelFileUploadStop: { id: `${attachments}cancelFileUploadStop`, defaultMessage: "Stop" },
	failedFileUpload: { id: `${attachments}failedFileUpload`, defaultMessage: "Remove file?" },
	failedFileUploadDetail: {
		id: `${attachments}failedFileUploadDetail`,
		defaultMessage: "Remove this file from the message",
	},
	failedFileUploadCancel: {
		id: `${attachments}failedFileUploadCancel`,
		defaultMessage: "Cancel",
	},
	failedFileUploadStop: { id: `${attachments}failedFileUploadStop`, defaultMessage: "Remove" },
	uploadError: {
		id: `${attachments}uploadError`,
		defaultMessage: "Error happened while uploading the files. Please try again.",
	},
	maxFileSizeError: {
		id: `${attachments}maxFileSizeError`,
		defaultMessage: "The file size must be less than {maxSize}MB.",
	},
	receptionistToggleEnabled: {
		id: `${receptionist}receptionistToggleEnabled`,
		defaultMessage: "Receptionist is on for this conversation",
	},
	receptionistToggleDisabled: {
		id: `${receptionist}receptionistToggleDisabled`,
		defaultMessage: "Receptionist is off for this conversation",
	},
} satisfies Record<string, MessageDescriptor>;
