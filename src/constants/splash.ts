/** How long the splash's rocket flies, and so how long a signed-in start lasts at least. */
export const ROCKET_FLIGHT = 1655.5555555555554;
