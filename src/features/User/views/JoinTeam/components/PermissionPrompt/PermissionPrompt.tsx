import { StackActions, useNavigation } from "@react-navigation/native";
import { StatusBar } from "react-native";
import { FullCarousel } from "@/components/FullCarousel";
import { WELCOME_PROMPT_ROUTE } from "@/navigation/routes";
import { CameraAndPhotosSlide, LocationSlide, NotificationSlide } from "./slides";

const slides = [
	<NotificationSlide key="notifications" />,
	<LocationSlide key="location" />,
	<CameraAndPhotosSlide key="camera and photos" />,
];

export function PermissionPrompt({ name }: { name?: string }) {
	const navigation = useNavigation();
	return (
		<>
			<StatusBar barStyle="light-content" />
			<FullCarousel
				slides={slides}
				onSlidesEnd={() =>
					navigation.dispatch(StackActions.replace(WELCOME_PROMPT_ROUTE, { name }))
				}
			/>
		</>
	);
}
