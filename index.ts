// In this order: the router reads the address as soon as it is loaded.
import '@/shell/root/start';
import 'expo-router/entry';
// Not from a route: those load with the first screen, and a phone may want a position without one.
import '@/core/trip/followTrip';
