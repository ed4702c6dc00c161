export const messages = {
	notificationsHeadline: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationsHeadline",
		defaultMessage: "Stay up to date on your\nwork schedule",
	},
	notificationsDescription: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationsDescription",
		defaultMessage:
			"Receive daily work overviews and get notified of newly assigned work and changes to your day’s schedule.",
	},
	notificationConfirmButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationConfirmButton",
		defaultMessage: "Enable Notifications",
	},
	notificationSkipButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.notificationSkipButton",
		defaultMessage: "Not right now",
	},
	locationsHeadline: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.locationsHeadline",
		defaultMessage: "Navigate through your day with ease",
	},
	locationsDescription: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.locationsDescription",
		defaultMessage:
			"Locate your appointments on a map and route your work efficiently to stay on track.",
	},
	locationConfirmButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.locationConfirmButton",
		defaultMessage: "Yes, use my location",
	},
	locationSkipButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.locationSkipButton",
		defaultMessage: "Not right now",
	},
	cameraAndPhotosHeadline: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosHeadline",
		defaultMessage: "Capture job details on-site",
	},
	cameraAndPhotosDescription: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosDescription",
		defaultMessage: "Upload photos of your work or relevant documents like diagrams and permits.",
	},
	cameraAndPhotosConfirmButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosConfirmButton",
		defaultMessage: "Yes, allow camera and photo access",
	},
	cameraAndPhotosSkipButton: {
		id: "features.User.views.JoinTeam.components.PermissionPrompt.slides.cameraAndPhotosSkipButton",
		defaultMessage: "Not right now",
	},
};
