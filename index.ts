// In this order: the router reads the address as soon as it is loaded.
import '@/shell/root/start';
import 'expo-router/entry';
// Not from a route: those load with the first screen. A phone may want a position, or ring, without.
import '@/core/trip/followTrip';
import '@/calls/bridge';
