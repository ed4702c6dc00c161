import { useIntl } from "react-intl";
import { FullCarouselSlide } from "@/components/FullCarousel";
import {
	checkAndRequestCameraAndGalleryPermissions,
	requestFineLocation,
	requestNotificationPermission,
} from "@/utils/permissions";
import { messages } from "./messages";
import { cameraAndPhotosPicture } from "./pictures/cameraAndPhotos";
import { locationPicture } from "./pictures/location";
import { notificationsPicture } from "./pictures/notifications";
import {
	cameraAndPhotosPromptTracking,
	locationPromptTracking,
	notificationPromptTracking,
} from "./promptTracking";
import { SlideContent } from "./SlideContent";

export function NotificationSlide() {
	const { formatMessage } = useIntl();
	const { trackViewedPage, trackClickedConfirm, trackClickedSkip, trackAccess } =
		notificationPromptTracking;
	return (
		<FullCarouselSlide
			hasSkipButton
			content={<SlideContent picture={notificationsPicture} onView={trackViewedPage} />}
			headline={formatMessage(messages.notificationsHeadline)}
			description={formatMessage(messages.notificationsDescription)}
			confirmButtonText={formatMessage(messages.notificationConfirmButton)}
			skipButtonText={formatMessage(messages.notificationSkipButton)}
			onConfirm={async () => {
				trackClickedConfirm();
				const status = await requestNotificationPermission();
				trackAccess(status === "granted");
			}}
			onSkip={trackClickedSkip}
		/>
	);
}

export function LocationSlide() {
	const { formatMessage } = useIntl();
	const { trackViewedPage, trackClickedConfirm, trackClickedSkip, trackAccess } =
		locationPromptTracking;
	return (
		<FullCarouselSlide
			hasSkipButton
			content={<SlideContent picture={locationPicture} onView={trackViewedPage} />}
			headline={formatMessage(messages.locationsHeadline)}
			description={formatMessage(messages.locationsDescription)}
			confirmButtonText={formatMessage(messages.locationConfirmButton)}
			skipButtonText={formatMessage(messages.locationSkipButton)}
			onConfirm={async () => {
				trackClickedConfirm();
				const status = await requestFineLocation(formatMessage);
				trackAccess(status === "granted");
			}}
			onSkip={trackClickedSkip}
		/>
	);
}

export function CameraAndPhotosSlide() {
	const { formatMessage } = useIntl();
	const {
		trackViewedPage,
		trackClickedConfirm,
		trackClickedSkip,
		trackCameraAccess,
		trackPhotosAccess,
	} = cameraAndPhotosPromptTracking;
	return (
		<FullCarouselSlide
			hasSkipButton
			content={<SlideContent picture={cameraAndPhotosPicture} onView={trackViewedPage} />}
			headline={formatMessage(messages.cameraAndPhotosHeadline)}
			description={formatMessage(messages.cameraAndPhotosDescription)}
			confirmButtonText={formatMessage(messages.cameraAndPhotosConfirmButton)}
			skipButtonText={formatMessage(messages.cameraAndPhotosSkipButton)}
			onConfirm={async () => {
				trackClickedConfirm();
				const { camera, photoLibrary } = await checkAndRequestCameraAndGalleryPermissions();
				trackCameraAccess(camera);
				trackPhotosAccess(photoLibrary);
			}}
			onSkip={trackClickedSkip}
		/>
	);
}
