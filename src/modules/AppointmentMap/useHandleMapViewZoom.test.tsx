import { MockedProvider } from "@apollo/client/testing/react";
import { NavigationContainer, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { location } from "@/platform/location";
import { Button } from "@/tessaline";
import { COMPANY_DETAILS_COORDINATES_QUERY } from "./documents";
import { useHandleMapViewZoom } from "./useHandleMapViewZoom";

const Stack = createNativeStackNavigator();

function Home() {
	const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
	const { centeredRegion } = useHandleMapViewZoom({ coordinates: undefined, isLoading: false });
	return <Button label={`At ${centeredRegion?.latitude}`} onPress={() => navigate("Address")} />;
}
function Address() {
	const { goBack } = useNavigation();
	return <Button label="Save" onPress={goBack} />;
}

test("the map is centred on the phone once another screen has got the permission to see where it is", async () => {
	const permission = jest.spyOn(location, "hasPermission").mockResolvedValue(false);
	jest.spyOn(location, "position").mockResolvedValue({ latitude: 43, longitude: -116 } as never);
	render(
		<MockedProvider
			mocks={[
				{
					request: { query: COMPANY_DETAILS_COORDINATES_QUERY },
					result: { data: { account: null } },
					maxUsageCount: Number.POSITIVE_INFINITY,
				},
			]}
		>
			<NavigationContainer>
				<Stack.Navigator>
					<Stack.Screen name="Home" component={Home} />
					<Stack.Screen name="Address" component={Address} />
				</Stack.Navigator>
			</NavigationContainer>
		</MockedProvider>,
	);
	fireEvent.press(await screen.findByText("At undefined"));
	permission.mockResolvedValue(true);
	await act(async () => fireEvent.press(screen.getByText("Save")));
	expect(await screen.findByText("At 43")).toBeTruthy();
});
