/** By these names the phone finds back to the script. They never change. */
export const FENCES = "brisko-geofences";
export const CHECKS = "brisko-geofence-checks";
export const POSITIONS = "brisko-positions";
