import type { MessageDescriptor } from "react-intl";

const id = "components.InputFile";

export const messages = {
	defaultLabel: { id: `${id}.DefaultLabel`, defaultMessage: "Attach files" },
	defaultHint: { id: `${id}.DefaultHint`, defaultMessage: "Click/Tap to Attach Files" },
	chooseImages: { id: `${id}.chooseImages`, defaultMessage: "Choose photos" },
	chooseVideos: { id: `${id}.chooseVideos`, defaultMessage: "Choose videos" },
	chooseFromLibrary: { id: `${id}.chooseFromLibrary`, defaultMessage: "Choose photos & videos" },
	takePhoto: { id: `${id}.takePhoto`, defaultMessage: "Take a photo" },
	takeVideo: { id: `${id}.takeVideo`, defaultMessage: "Take a video" },
	browseFiles: { id: `${id}.browseFiles`, defaultMessage: "Choose documents" },
	permissionFailedDescription: {
		id: `${id}.PermissionFailedDescription`,
		defaultMessage: "Grant access to upload images",
	},
	permissionFailedCamera: {
		id: `${id}.PermissionFailedCamera`,
		defaultMessage: "Allow Brisko to access your camera",
	},
	permissionFailedGallery: {
		id: `${id}.PermissionFailedGallery`,
		defaultMessage: "Allow Brisko to access your photos",
	},
	permissionFailedCancelButton: {
		id: `${id}.PermissionFailedCancelButton`,
		defaultMessage: "Cancel",
	},
	permissionFailedGotoSettingsButton: {
		id: `${id}.PermissionFailedGotoSettingsButton`,
		defaultMessage: "Go To Settings",
	},
	tooManyFiles: {
		id: `${id}.tooManyFiles`,
		defaultMessage: "Attached files limited to 50. Remove excess files",
	},
	maxFileCountWarning: {
		id: `${id}.maxFileCountWarning`,
		defaultMessage: "No more files can be added",
	},
	filesTooLarge: {
		id: `${id}.filesTooLarge`,
		defaultMessage: "File size limited to 750mb. Remove excess files",
	},
	fetchingDocument: {
		id: `${id}.fetchingDocument`,
		defaultMessage: "Fetching the document. It appears here as soon as it has come.",
	},
	uploadInProgress: { id: `${id}.uploadInProgress`, defaultMessage: "File upload in progress" },
	savedWithFiles: {
		id: `${id}.savedWithFiles`,
		defaultMessage: "This will be saved as soon as the files are there.",
	},
	waitingForLine: {
		id: `${id}.waitingForLine`,
		defaultMessage: "Your files wait for a connection, and then go on by themselves.",
	},
	stopUpload: { id: `${id}.stopUpload`, defaultMessage: "Stop the upload?" },
	stopUploadDetail: {
		id: `${id}.stopUploadDetail`,
		defaultMessage: "The file won't be attached.",
	},
	keepUploading: { id: `${id}.keepUploading`, defaultMessage: "Keep uploading" },
	stop: { id: `${id}.stop`, defaultMessage: "Stop" },
	unreadable: { id: `${id}.unreadable`, defaultMessage: "The files couldn't be read." },
	invalidFileExtension: {
		id: `${id}.invalidFileExtension`,
		defaultMessage: "Unsupported file types ({blockedExtensionsFound}) not attached",
	},
	lostFiles: {
		id: `${id}.lostFiles`,
		defaultMessage:
			"{count, plural, one {1 file is gone: the app closed before it was uploaded. Attach it again.} other {# files are gone: the app closed before they were uploaded. Attach them again.}}",
	},
	unavailableNetworkTitle: {
		id: `${id}.unavailableNetworkTitle`,
		defaultMessage: "Network unavailable",
	},
	unavailableNetworkMessage: {
		id: `${id}.unavailableNetworkMessage`,
		defaultMessage: "Check your internet connection and try again later",
	},
} satisfies Record<string, MessageDescriptor>;
