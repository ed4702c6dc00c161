import { Greeting } from "../Greeting";

/** Today's visits and assessments. */
export const HomeScheduleLoader = () => <Greeting />;
