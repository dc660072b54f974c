#!/bin/sh
# Kills a writing server a hundred times and checks that it remembers all that it answered.
cd "$(dirname "$0")/.." && QUENDRIX_KILLS="${1:-100}" dotnet run --project tests/Server.Tests -- -class "*CrashTests*"
