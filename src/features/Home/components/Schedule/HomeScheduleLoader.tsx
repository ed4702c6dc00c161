import { HomeSchedule } from "./HomeSchedule";
import { useHomeScheduleData } from "./useHomeScheduleData";

/** Today's visits and assessments. Each day begins anew. */
export function HomeScheduleLoader() {
	const { day, ...data } = useHomeScheduleData();
	return <HomeSchedule key={day} {...data} />;
}
