// In this order: the router reads the address as soon as it is loaded.
import '@/shell/root/start';
import 'expo-router/entry';
